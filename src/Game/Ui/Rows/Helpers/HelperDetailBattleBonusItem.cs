using Game.Services.Texts;
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Helpers;

/// <summary>The special block of a helper with its name and what it does.</summary>
public sealed class HelperDetailBattleBonusItem : ContentViewBase
{
    [Bind] private HelperBonusBlock _item;
    [Bind] private Text _txtName;
    [Bind] private Text _txtDesc;

    public void UpdateView(BonusBlockData? block)
    {
        _item.UpdateView(block, true);
        _txtName.Value = LocalText.GetString(block?.StrName);
        _txtDesc.Value = LocalText.GetString(block?.StrDesc);
    }
}
