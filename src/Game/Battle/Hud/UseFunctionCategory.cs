namespace Game.Battle.Hud;

/// <summary>What a target is chosen for.</summary>
public enum UseFunctionCategory
{
    Skill = 0,
    Boost = 1,
    StageEffect = 2,
}
