namespace QvMetaTable.Defines;

/// <summary>How a reset is paid.</summary>
public enum CostType
{
    Undefined = 0,
    Free = 1,
    Currency = 2,
    EquipConstant = 3,
}
