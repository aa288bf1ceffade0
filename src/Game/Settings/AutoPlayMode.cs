namespace Game.Settings;

/// <summary>What the game does by itself in a battle.</summary>
public enum AutoPlayMode
{
    Off,
    Full,
    Skill,
}
