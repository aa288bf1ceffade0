using Game.Ui;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Lobby.Town;

/// <summary>A mark for each party beside the balloons: under way, looking for new places, or back.</summary>
public sealed class ExpeditionProgress : ContentViewBase
{
    [Bind] private GameObject _root;
    [Bind] private ExpeditionProgressSlot[] _slots = [];

    /// <summary>Without any party there is nothing to show.</summary>
    public void UpdateView()
    {
        var parties = DataManager.Expedition.Slots ?? [];
        bool isAnyoneOut = false;
        for (int i = 0; i < _slots.Length; i++)
        {
            bool isOut = _slots[i].UpdateView(i < parties.Count ? parties[i] : null);
            _slots[i].GameObject.SetActive(isOut);
            isAnyoneOut |= isOut;
        }

        _root.SetActive(isAnyoneOut);
    }
}
