/*
 * Writes a single line into the chat that belongs to no speaker: a day, a time of day or a system
 * text, chosen by SystemType from the same message record.
 */
using System.Globalization;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Chats;

/// <summary>Something between the messages that nobody said.</summary>
public sealed class ChatMessageSystem : Component
{
    [Bind] private Text _txtMessage;

    public enum SystemType
    {
        Day,
        Time,
        Message,
    }

    /// <summary>
    /// The hour runs from 00 to 23, so 15:05 reads "15 : 05". An undefined type throws before the
    /// text is changed.
    /// </summary>
    public void UpdateView(SystemType systemType, ChatMessageListItem.ChatMessageListItemData data) => _txtMessage.Value = systemType switch
    {
        SystemType.Day => UIUtils.GetDayString(data.RecieveAt),
        SystemType.Time => data.RecieveAt.ToString("HH : mm", CultureInfo.InvariantCulture),
        SystemType.Message => data.Body,
        _ => throw new ArgumentOutOfRangeException(nameof(systemType), systemType, null),
    };
}
