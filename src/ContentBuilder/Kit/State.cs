namespace ContentBuilder.Kit;

internal enum State { Normal, Pressed, Disabled }
