namespace Game.Battle.Trials;

/// <summary>Against whom a team is tried.</summary>
public enum EnemyType
{
    Hero,
    Monster,
}
