namespace ContentBuilder.Figures.Heroes;

/// <summary>What a hero holds.</summary>
internal enum Gear
{
    None, Sword, Greatsword, Dagger, Cutlass, Staff, MoonWand, Hammer, Spear, Bow, Book, Lute, Bomb, Shield, WateringCan, Wrench, Hook, Books, Quill, Log,
    LampPole, Axe, Bucket, Pan, Teacup, Cards, Mace, TinShield, Umbrella, Trident, Pitchfork, Flame, Snuffer, Candle,
    Ladle, Trumpet, Purse, Spyglass, Stamp, PaperLantern, Cake, Canopy, Orb,
    Popper, PopcornBag, Drumstick, Drum, Cone, Lens, Brush, Palette, Wool, Pillow, Bell,
}
