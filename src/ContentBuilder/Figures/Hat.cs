namespace ContentBuilder.Figures;

internal enum Hat { None, Wizard, Helmet, Crown, Horns, Wreath, Goggles, Hood, Beret, Ears, Bandana }
