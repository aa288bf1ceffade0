namespace QvMetaTable.Defines;

/// <summary>What new league opponents cost.</summary>
public enum RenewCostType
{
    Currency = 0,
    Ap = 1,
}
