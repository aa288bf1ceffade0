/*
 * Writes the name from a language's row data into the name texts of the base class; data of
 * another type leaves those texts as they are.
 */
using QvApiModels.Chat.Enums;

namespace Game.Ui.Rows.Chats;

/// <summary>A language to talk in.</summary>
public sealed class LocalChannelCodeListItem : ChannelListItemBase
{
    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is LocalChannelCodeListItemData data) ShowName(data.ServerName);
    }

    public sealed class LocalChannelCodeListItemData : ListItemData
    {
        public LocalChannelCode Code { get; set; }

        public string ServerName { get; set; } = "";
    }
}
