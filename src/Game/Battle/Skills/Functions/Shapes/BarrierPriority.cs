namespace Game.Battle.Skills.Functions.Shapes;

/// <summary>Which shield takes a blow first.</summary>
public enum BarrierPriority
{
    Barrier,
    Doll,
}
