namespace Game.Stories.Lessons;

/// <summary>What must happen before a step of a lesson in a battle.</summary>
public enum eWaitType
{
    None = 0,
    Time = 1,
    BlockMatch = 2,
}
