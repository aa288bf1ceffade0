using Game.Services.Texts;
using Game.Shell;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Tables;

namespace Game.Features.Events;

/// <summary>Events of which the player takes one. Each belongs to a hero, who stands in the picture above the keys.</summary>
public sealed class EventListChoiceView : EventViewBase
{
    [Bind] private ChoiceButton[] _choiceBtns = [];

    private IReadOnlyList<EventChoiceGroupData> _offers = [];

    public override void UpdateView()
    {
        base.UpdateView();
        _offers = MetaTableManager.EventChoiceGroupRepository.GetDatasByChoiceGroup(GroupNum) ?? [];
        for (int i = 0; i < _choiceBtns.Length; i++)
        {
            _choiceBtns[i].Go.SetActive(i < _offers.Count);
            if (i >= _offers.Count) continue;
            _choiceBtns[i].TxtBtnName.Value = LocalText.GetStringFormat(
                _offers[i].StrStartButton, LocalText.GetString(MetaTableManager.UnitRepository.Get(_offers[i].HeroId)?.StrName));
            _choiceBtns[i].Btn.LooksEnabled = EventContent.CanChoose(_offers[i]);
        }
    }

    protected override void OnStarted()
    {
        for (int i = 0; i < _choiceBtns.Length; i++)
        {
            int index = i;
            _choiceBtns[i].Btn.Clicked += () => _content.OnReqChoice(_offers[index]);
            _choiceBtns[i].BtnInfo.Clicked += () => OnClick_Info(_offers[index]);
        }
    }

    private static void OnClick_Info(EventChoiceGroupData offer)
    {
        if (MetaTableManager.UnitRepository.Get(offer.HeroId) is { } hero) _ = GameService.Instance.PopupManager.OpenCommonUnitInfoPopup(hero, false);
    }

    private sealed class ChoiceButton
    {
        [Bind] public GameObject Go;
        [Bind] public Button BtnInfo;
        [Bind] public Button Btn;
        [Bind] public Text TxtBtnName;
    }
}
