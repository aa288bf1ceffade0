using Game.Services;
using Game.Ui;
using Game.Ui.Widgets;
using QvApiModels.Expedition;
using QvApiModels.Expedition.Enums;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Lobby.Town;

/// <summary>How one party is getting on.</summary>
public sealed class ExpeditionProgressSlot : ContentViewBase
{
    [Bind] private GameObject _goExpedition;
    [Bind] private GameObject _goReset;
    [Bind] private GameObject _goDone;
    [Bind] private Countdown _time;

    /// <returns>Whether there is anything to tell.</returns>
    public bool UpdateView(ExpeditionSlot? slot)
    {
        long end = slot?.State switch
        {
            ExpeditionState.Reset => slot.ResetExpireTime,
            ExpeditionState.Expedition => slot.ExpeditionExpireTime,
            _ => 0,
        };
        bool isOut = Util.GetTimeS(end) > TimeSpan.Zero;
        Show(isOut && slot!.State == ExpeditionState.Expedition, isOut && slot!.State == ExpeditionState.Reset, end > 0 && !isOut);
        _time.Begin(isOut ? end * 1000 : 0, () => Show(false, false, true));
        return end > 0;
    }

    private void Show(bool isOnExpedition, bool isReset, bool isDone)
    {
        _goExpedition.SetActive(isOnExpedition);
        _goReset.SetActive(isReset);
        _goDone.SetActive(isDone);
    }
}
