using Game.Services.Texts;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Events.Trades;

/// <summary>One deed brings the coins. A key leads to where it is done.</summary>
public sealed class EventTradeView : EventTradeViewBase
{
    [Bind] private Image _imgTradePoint;
    [Bind] private Text _txtTradePointTitle;
    [Bind] private Text _txtTradePoint;
    [Bind] private Button _btnShortCut;
    [Bind] private Image _imgShortCutIcon;

    public override void UpdateView()
    {
        base.UpdateView();
        _imgTradePoint.Sprite = AtlasService.GetCurrencyMediumIcon(RewardKeyValue.CurrencyId);
        _txtTradePointTitle.Value = LocalText.GetStringFormat("Event_Collected_Currency_Max_Count", StrTradeCurrencyName);
        if (Missions is not [var deed, ..]) return;
        _txtTradePoint.Value = $"{deed.QuestRepetition * RewardKeyValue.Amount}/{deed.QuestRepetitionValue * RewardKeyValue.Amount}";
        _btnShortCut.Text = LocalText.GetStringFormat("Event_Contents_ShortCut", LocalText.GetString(deed.StrDesc));
        _imgShortCutIcon.Sprite = AtlasService.GetCommon(deed.IconName);
    }

    protected override void SetUserEventEnd(bool isEnd)
    {
        base.SetUserEventEnd(isEnd);
        _btnShortCut.Interactable = !isEnd;
    }

    [Bind] private void OnClick_ShortCut() => _content.OnShortCut(Info.MetaData!.ShortCutContents ?? "");
}
