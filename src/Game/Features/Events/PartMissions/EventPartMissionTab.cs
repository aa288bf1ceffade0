using Game.Services.Texts;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Events.PartMissions;

/// <summary>A part among others. One that is not open yet can be looked at too.</summary>
public sealed class EventPartMissionTab : Component
{
    [Bind] private Toggle _btn;
    [Bind] private GameObject _goOff;
    [Bind] private GameObject _goBadge;

    /// <summary>Without a part it is hidden.</summary>
    public void Show(PartMissionPart? part)
    {
        GameObject.SetActive(part != null);
        if (part == null) return;
        _btn.Text = LocalText.GetString(part.Whole.StrTab);
        _goOff.SetActive(part.IsLock);
        _goBadge.SetActive(part.HasBadge);
    }
}
