/*
 * Provides sample chat messages and channels. Talk and Channels are built once and kept, so
 * whoever reads them shares the same item objects; Chats pairs them with their layout paths and
 * adds the short message rows. The times are fixed dates, which keeps the rows the same from one
 * run to the next.
 */
using Game.Ui.Rows;
using Game.Ui.Rows.Chats;
using QvApiModels.Guild.Enums;

namespace Showings.Interface;

/// <content>What people say to each other.</content>
public static partial class RowExamples
{
    /// <summary>
    /// The messages mix sides, markup, several scripts, joined emoji and a flag, to try the text
    /// layout. The last is written out in full because Said cannot set SendAgain; its action does
    /// nothing.
    /// </summary>
    internal static IReadOnlyList<ChatMessageListItem.ChatMessageListItemData> Talk { get; } =
    [
        Said(ChatMessageListItem.MessageType.LEFT, "Barley22", "Good evening! Is anybody else's toad snoring? <b>Mine</b> whistles. In tune, at least."),
        Said(ChatMessageListItem.MessageType.RIGHT, "", "He always does."),
        Said(ChatMessageListItem.MessageType.SYSTEM, "", "MissHattie burst 214 glims in the puzzle!"),
        Said(ChatMessageListItem.MessageType.LEFT, "한국어日本語", "안녕하세요, こんにちは, 繁體字 简体字, Привет, مرحبا 👍🏽👨‍👩‍👧 🇰🇷"),
        Said(ChatMessageListItem.MessageType.LEFT, "Saltbeard", "Blue glims, and plenty of them. He can't swim and is very touchy about it."),
        new() { Type = ChatMessageListItem.MessageType.RIGHT, Body = "Is anybody there?", ThumbnailMetaId = 1012, RecieveAt = new DateTime(2026, 12, 25, 9, 42, 0), SendAgain = static () => { } },
    ];

    /// <summary>
    /// Takes one row from each value of the enum, so a new channel type appears here by itself.
    /// </summary>
    internal static IReadOnlyList<ChatChannelListItem.ChatChanelListItemData> Channels { get; } =
        [.. Enum.GetValues<ChatChannelListItem.ChanelType>().Select(static type => new ChatChannelListItem.ChatChanelListItemData { Type = type, Name = "Lantern Lodge", Body = "The toad is nearly done. Who has passes left?" })];

    private static IEnumerable<(string, IReadOnlyList<ListItem.ListItemData>)> Chats()
    {
        yield return ("UI/Rows/Chat/ChatMessageListItem", Talk);
        yield return ("UI/Rows/Chat/ChatChannelListItem", Channels);
        // The second row sets just a body, so its type, user and grade keep their default values
        // and it has no name.
        yield return ("UI/Rows/Chat/ChatSimpleMessageListItem",
        [
            new ChatSimpleMessageListItem.ItemData { UserId = 3, Type = ChatSimpleMessageListItem.MessageType.TEXT, Name = "Marigold", Body = "Me! <size=90>Two</size>. Coming.", Grade = GuildUserGrade.MANAGER },
            new ChatSimpleMessageListItem.ItemData { Body = "MissHattie burst 214 glims in the puzzle!" },
        ]);
    }

    /// <summary>
    /// Guild, picture and time are the same for all messages made here. The caller passes an empty
    /// name where no sender is to be given, as for the system's line.
    /// </summary>
    private static ChatMessageListItem.ChatMessageListItemData Said(ChatMessageListItem.MessageType type, string name, string text) =>
        new() { Type = type, Name = name, Body = text, GuildName = "TeaAndThunder", ThumbnailMetaId = 1012, RecieveAt = new DateTime(2026, 12, 25, 9, 41, 0) };
}
