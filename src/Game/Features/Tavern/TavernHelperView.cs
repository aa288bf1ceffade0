using Game.Services.Texts;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Tavern;

/// <summary>A helper call is for one helper, whom the player names first.</summary>
public sealed class TavernHelperView : TavernView
{
    [Bind] private HelperPortraitListItem _helper;
    [Bind] private Text _txtName;
    [Bind] private GameObject[] _goChosen = [];
    [Bind] private GameObject[] _goNobody = [];
    [Bind] private GameObject _goOwned;

    public override void UpdateView()
    {
        var helper = Calls == null ? null : Calls.SelectedHelper;
        foreach (var part in _goChosen) part.SetActive(helper != null);
        foreach (var part in _goNobody) part.SetActive(helper == null);
        _goOwned.SetActive(helper != null && DataManager.Helper.ContainsHelper(helper.Id));
        if (helper == null) return;
        _helper.UpdateView(new HelperPortraitListItem.HelperPortraitListItemData(0, helper));
        _txtName.Value = LocalText.GetString(helper.StrName);
    }

    [Bind]
    private void OnClick_Select()
    {
        if (Calls != null) Calls.OpenSelectHelper();
    }

    [Bind]
    private void OnClick_Reset()
    {
        if (Calls != null) Calls.SetSelectedHelperData(null);
    }
}
