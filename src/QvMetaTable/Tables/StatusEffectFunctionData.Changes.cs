using QvMetaTable.Defines;

namespace QvMetaTable.Tables;

/// <content>Changes for rows that a battle makes for itself. The rows of the table stay as they were loaded.</content>
public sealed partial class StatusEffectFunctionData
{
    public void SetId(string id) => Id = id;

    public void SetFunctionType(FunctionType type) => FunctionType = type;

    public void SetFxId(string? id) => FxId = id;

    /// <summary>Sets OptionFx1 for 0 up to OptionFx3 for 2. Others do not exist and are ignored.</summary>
    public void SetOpFx(int idx, string? value)
    {
        switch (idx)
        {
            case 0: OptionFx1 = value; break;
            case 1: OptionFx2 = value; break;
            case 2: OptionFx3 = value; break;
        }
    }
}
