using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Features.Advent;

/// <summary>A part of the parade's page, with the ways out that all of them have.</summary>
public abstract class AdventView : ContentPart<AdventContent>
{
    [Bind] private Text _txtTitle;

    /// <summary>Until the parade changes.</summary>
    [Bind] private Countdown? _endTime;
    [Bind] private UICurrency? _currency;

    protected string Title
    {
        set => _txtTitle.Value = value;
    }

    public virtual void Open()
    {
        GameObject.SetActive(true);
        if (_currency != null) _currency.SetData(DataManager.GameMode.NeedCurrencyId, RewardType.Currency);
    }

    public virtual void Close()
    {
        StopRoutineEndTime();
        GameObject.SetActive(false);
    }

    public virtual void UpdateView() { }

    /// <summary>Closes what lies on top of this part. Returns whether there was anything.</summary>
    public virtual bool GoBack() => false;

    /// <summary>Counts down to the end of this state of the parade, and then asks what comes next.</summary>
    /// <param name="closesEarly">Whether the time is that for a last battle, which is over a little sooner.</param>
    protected void StartRoutineTime(bool closesEarly = false)
    {
        if (_endTime == null || DataManager.Advent.CurrentAdventLobby is not { } lobby) return;
        var early = closesEarly ? DataManager.Advent.GetEndTime() - DataManager.Advent.GetUserEndTime() : TimeSpan.Zero;
        _endTime.Begin(lobby.EndAt, _content.UpdateViewData, left => left > early || !closesEarly
            ? UIUtils.GetRemainingDateString2(left - early)
            : LocalText.GetString("Advent_Battle_30Minutes"));
    }

    protected void StopRoutineEndTime()
    {
        if (_endTime != null) _endTime.Stop();
    }

    [Bind] private void OnClick_Back() => _content.OnBack();

    [Bind] private void OnClick_Guide() => AdventContent.OnGuide();

    [Bind] private void OnClick_Shop() => _content.OnShop();

    [Bind] private void OnClick_Rank() => _content.OnRankPopup();

    [Bind] private void OnClick_TavernLegend() => AdventContent.OnMoveLegendGacha();
}
