namespace ContentBuilder.Kit;

internal enum Role { Attacker, Defender, Puzzler, Supporter }
