namespace ContentBuilder.Kit;

internal enum Special { None, Row, Column, Missile }
