namespace ContentBuilder.Kit;

internal enum Kind { Primary, Secondary, Danger, Plain }
