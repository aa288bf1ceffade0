namespace Game.Services;

/// <summary>Whose calls they are.</summary>
public enum EventClassType
{
    InGame,
    OutGame,
}
