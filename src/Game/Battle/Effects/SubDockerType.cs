namespace Game.Battle.Effects;

/// <summary>Which point of a fighter is meant.</summary>
public enum SubDockerType
{
    Center,
    Bottom,
    Gauge,
    Stack,
}
