namespace Game.Battle.Effects;

/// <summary>From which edge of the screen something comes.</summary>
public enum InitDirection
{
    Left,
    Right,
}
