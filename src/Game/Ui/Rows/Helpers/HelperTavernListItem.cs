using QvEngine;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Helpers;

/// <summary>A helper who may be chosen in the tavern.</summary>
public sealed class HelperTavernListItem : HelperListItem
{
    [Bind] private GameObject _goAlreadyHas;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not HelperListItemData data) return;
        // Somebody whom one may have now is no dim stranger.
        SetAlpha(true);
        _goAlreadyHas.SetActive(data.IsAlreadyHas);
    }
}
