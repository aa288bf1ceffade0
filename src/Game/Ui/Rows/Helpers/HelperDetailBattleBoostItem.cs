using Game.Ui.Rows.Rewards;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Helpers;

/// <summary>A boost that a helper carries, with its name and what it does.</summary>
public sealed class HelperDetailBattleBoostItem : ContentViewBase
{
    /// <summary>What a thing is like comes before it, and what it does after it.</summary>
    private const string Break = "\n\n";

    [Bind] private HelperBattleBoostListItem _item;
    [Bind] private Text _txtName;
    [Bind] private Text _txtDesc;

    /// <summary>Without a boost nothing is seen: not all helpers carry as many.</summary>
    public void UpdateView(HelperBattleBoostListItem.HelperBattleBoostListItemData? boost)
    {
        GameObject.SetActive(boost != null);
        if (boost == null) return;
        _item.UpdateView(boost);
        _txtName.Value = boost.GetName();
        string words = UIUtils.GetPassiveString(boost.ItemData?.StrDesc, MetaTableManager.BoostCustomRepository.Get(boost.BoostData?.Id ?? 0)?.Functions ?? []);
        _txtDesc.Value = words[(words.LastIndexOf(Break, StringComparison.Ordinal) is >= 0 and var end ? end + Break.Length : 0)..];
    }
}
