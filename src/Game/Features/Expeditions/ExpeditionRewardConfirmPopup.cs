/*
 * Shows the rewards of an expedition as soon as the popup is initialised: the major ones go into
 * fixed rows, the minor ones into a scrolling list. The content's two lists decide what is seen,
 * and the parts around an empty list are hidden.
 */
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows;
using Game.Ui.Rows.Expeditions;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Expeditions;

/// <summary>Sure things large on top, lucky finds with their chances below.</summary>
public sealed class ExpeditionRewardConfirmPopup : Popup<ExpeditionRewardConfirmContent>
{
    [Bind] private GameObject[] _goMajor = [];
    [Bind] private ExpeditionRewardListItem[] _majors = [];
    [Bind] private GameObject[] _goMinor = [];
    [Bind] private ListView _minorList;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        foreach (var part in _goMajor) part.SetActive(_content.MajorListItemDatas.Count > 0);
        Slots.Fill(_majors, _content.MajorListItemDatas, static (row, reward) => row.UpdateView(reward));
        foreach (var part in _goMinor) part.SetActive(_content.MinorListItemDatas.Count > 0);
        // The callback reads the content's list whenever a row is drawn, so the count given here
        // and that list must still agree then.
        _minorList.Init<ExpeditionRewardListItem>(_content.MinorListItemDatas.Count, (row, index) => row.UpdateView(_content.MinorListItemDatas[index]));
        _minorList.Refill();
    }
}
