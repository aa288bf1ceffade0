namespace Game.Stories.Lessons;

/// <summary>What a step of a lesson does.</summary>
public enum eFunction
{
    Talk = 0,
    Mask = 1,
    Story = 2,
}
