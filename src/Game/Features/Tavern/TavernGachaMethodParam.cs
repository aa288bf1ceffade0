using QvEngine;

namespace Game.Features.Tavern;

/// <summary>Sits on a door and hears what its clips call. The show has its sounds elsewhere.</summary>
public sealed class TavernGachaMethodParam : Component
{
    private TavernGachaPopup? _popup;

    public void Initialize(TavernGachaPopup popup) => _popup = popup;

    public void EventStopPrevAnim()
    {
        if (_popup != null) _popup.EventStopPrevAnim();
    }

    public void EventPlayEfxSound(string name) { }

    public void EventPlayBGSound(string name) { }
}
