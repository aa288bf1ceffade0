namespace QvMetaTable.Defines;

/// <summary>The contracts that the tavern writes.</summary>
public enum ContractType
{
    ContractRare = 0,
}
