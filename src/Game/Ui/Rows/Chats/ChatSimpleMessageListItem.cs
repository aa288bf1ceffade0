/*
 * Shows a chat record as one line, using one of two text parts: system lines show the bare body,
 * spoken lines add the name and any guild title. The title comes from ChatMessageSpoken, so both
 * chats word it alike.
 */
using QvApiModels.Guild.Enums;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvValues;

namespace Game.Ui.Rows.Chats;

/// <summary>A line of the small chat: who said what, or what happened.</summary>
public sealed class ChatSimpleMessageListItem : ListItem<ChatSimpleMessageListItem.ItemData>
{
    private static readonly Color Own = Color.Parse("#FFED4F");
    private static readonly Color Others = Color.Parse("#D1F59F");

    [Bind] private GameObject _goText;
    [Bind] private GameObject _goSystem;
    [Bind] private Text _txtMessage;
    [Bind] private Text _txtSystem;

    public enum MessageType
    {
        SYSTEM = 0,
        TEXT = 1,
    }

    protected override void Show(ItemData data)
    {
        _goText.SetActive(data.Type == MessageType.TEXT);
        // Tested against TEXT rather than SYSTEM, so exactly one part is visible whatever value
        // Type holds.
        _goSystem.SetActive(data.Type != MessageType.TEXT);
        if (data.Type != MessageType.TEXT)
        {
            _txtSystem.Value = data.Body;
            return;
        }

        // With no sender the Grade is ignored, whatever it holds.
        string grade = data.UserId == 0 ? "" : ChatMessageSpoken.GetGradeString(data.Grade);
        // A titled sender reads "Name (title) : hello", others "Name : hello".
        _txtMessage.Value = grade.Length == 0 ? $"{data.Name} : {data.Body}" : $"{data.Name} ({grade}) : {data.Body}";
        // Set on each binding, since the text may still carry the colour of the message shown
        // before.
        _txtMessage.Color = data.UserId == DataManager.User.UserId ? Own : Others;
    }

    public sealed class ItemData : ListItemData
    {
        /// <summary>0 for nobody.</summary>
        public long UserId { get; set; }

        public string ChanelId { get; set; } = "";

        public string ChatMessageId { get; set; } = "";

        public MessageType Type { get; set; }

        public string Name { get; set; } = "";

        public string Body { get; set; } = "";

        public DateTime RecieveAt { get; set; }

        /// <summary>What the sender is in the guild.</summary>
        public GuildUserGrade Grade { get; set; }
    }
}
