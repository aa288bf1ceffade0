using QvApiModels.Member;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Chats;

/// <summary>A message. Others speak from the left, the player from the right; above it stand the day and the hour, when they are due.</summary>
public sealed class ChatMessageListItem : ListItem<ChatMessageListItem.ChatMessageListItemData>
{
    [Bind] private ChatMessageSpoken _left;
    [Bind] private ChatMessageSpoken _right;
    [Bind] private ChatMessageSystem _system;
    [Bind] private ChatMessageSystem _day;
    [Bind] private ChatMessageSystem _time;

    public enum MessageType
    {
        SYSTEM = 0,
        LEFT = 1,
        RIGHT = 2,
    }

    /// <exception cref="ArgumentOutOfRangeException">Nobody speaks like that.</exception>
    protected override void Show(ChatMessageListItemData data)
    {
        _left.GameObject.SetActive(data.Type == MessageType.LEFT);
        _right.GameObject.SetActive(data.Type == MessageType.RIGHT);
        _system.GameObject.SetActive(data.Type == MessageType.SYSTEM);
        SetActiveTimeInfo(data, false, false);
        switch (data.Type)
        {
            case MessageType.LEFT: _left.UpdateView(data); break;
            case MessageType.RIGHT: _right.UpdateView(data); break;
            case MessageType.SYSTEM: _system.UpdateView(ChatMessageSystem.SystemType.Message, data); break;
            default: throw new ArgumentOutOfRangeException(nameof(data), data.Type, null);
        }
    }

    /// <summary>For the first message of a day, and the first of an hour and minute.</summary>
    public void SetActiveTimeInfo(ChatMessageListItemData data, bool isFirstDay, bool isFirstTime)
    {
        _day.GameObject.SetActive(isFirstDay);
        _time.GameObject.SetActive(isFirstTime);
        if (isFirstDay) _day.UpdateView(ChatMessageSystem.SystemType.Day, data);
        if (isFirstTime) _time.UpdateView(ChatMessageSystem.SystemType.Time, data);
    }

    public sealed class ChatMessageListItemData : ListItemData
    {
        public long? UserId { get; set; }

        public string ChanelId { get; set; } = "";

        public string ChatMessageId { get; set; } = "";

        public MessageType Type { get; set; }

        public string Name { get; set; } = "";

        public string Body { get; set; } = "";

        /// <summary>Where people of many guilds meet, theirs stands behind the name.</summary>
        public string GuildName { get; set; } = "";

        /// <summary>In the guild's own chat, what they are there.</summary>
        public string Grade { get; set; } = "";

        public int ThumbnailMetaId { get; set; }

        public DefaultInsignia? Insignia { get; set; }

        public DateTime RecieveAt { get; set; }

        /// <summary>Only of what the player said and nobody has heard.</summary>
        public Action? SendAgain { get; set; }
    }
}
