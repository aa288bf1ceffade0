using QvMetaTable.Defines;

namespace QvMetaTable.Tables;

/// <content>
/// Changes for rows that a battle makes for itself. The rows of the table are shared by everybody and stay as they were loaded:
/// take a <see cref="Clone"/> and change that.
/// </content>
public sealed partial class SkillFunctionData
{
    public SkillFunctionData Clone() => (SkillFunctionData)MemberwiseClone();

    public void SetId(string id) => Id = id;

    public void SetFunctionType(FunctionType type) => FunctionType = type;

    public void SetFxId(string? id) => FxId = id;

    /// <summary>Sets Value1 for 0 up to Value5 for 4. Others do not exist and are ignored.</summary>
    public void SetValue(int idx, float value)
    {
        switch (idx)
        {
            case 0: Value1 = value; break;
            case 1: Value2 = value; break;
            case 2: Value3 = value; break;
            case 3: Value4 = value; break;
            case 4: Value5 = value; break;
        }
    }

    public void SetTarget(FunctionTarget target) => FunctionTarget = target;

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
