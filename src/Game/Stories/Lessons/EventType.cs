namespace Game.Stories.Lessons;

/// <summary>What the player may do with a block at which a lesson points.</summary>
[Flags]
public enum EventType
{
    None = 0,
    Touch = 1,
    Drag = 2,
}
