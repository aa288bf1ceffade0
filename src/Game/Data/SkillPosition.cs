namespace Game.Data;

/// <summary>The places for a hero's skills, in the order in which the screens list them.</summary>
public enum SkillPosition
{
    None = -1,
    Active,
    Passive1,
    Passive2,
    PassiveAwake,
}
