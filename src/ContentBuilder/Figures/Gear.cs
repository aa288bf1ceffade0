namespace ContentBuilder.Figures;

internal enum Gear { None, Sword, Staff, Bow, Hammer, Wand, Book, Shield, Dagger, Spear, Lute, Bomb }
