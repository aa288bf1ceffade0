using Game.Ui.Rows.Helpers;

namespace Game.Features.Heroes;

/// <content>A helper in the list, which the helper's own page shares.</content>
public sealed partial class HeroesContent
{
    public sealed class HelperData(HelperListItem.HelperListItemData row)
    {
        public HelperListItem.HelperListItemData ListItemData => row;
    }
}
