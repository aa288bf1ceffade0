namespace ContentBuilder.Figures.Heroes;

/// <summary>What a hero wears on the head.</summary>
internal enum Hat
{
    None, Wizard, Horns, Wreath, Ears, Goggles, Helmet, Hood, Toque, Crown, Moon, Bandana, Scholar, Fungi, Plume, FlatCap, FireHelmet, Kerchief,
    RainHood, Turban, TopHat, Shells, Straw, Brush, Flame, Nightcap, Feelers,
    PillBox, Shako, Muffs, LampRoom, Paper, Bun, SleepMask, Bluebell,
}
