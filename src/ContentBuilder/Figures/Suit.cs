namespace ContentBuilder.Figures;

internal enum Suit { Tunic, Armour, Robe, Dress, Vest }
