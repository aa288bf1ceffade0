namespace ContentBuilder.Figures;

internal enum Role { Attacker, Defender, Puzzler, Supporter }
