/*
 * Shows one spoken message: its text, the speaker's name with guild or grade, the picture, and a
 * button to send it again. UpdateView keeps the record in _data, and the click handlers, attached
 * once in OnStarted, read that field at the moment of the tap. Binding another message therefore
 * needs no new handlers.
 */
using Game.Services.Texts;
using Game.Ui.Widgets;
using QvApiModels.Guild.Enums;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Rows.Chats;

/// <summary>What a player said. A tap on the picture tells more about them.</summary>
public sealed class ChatMessageSpoken : ContentViewBase
{
    [Bind] private UserThumbnail _thumbnail;
    [Bind] private Text _txtMessage;
    /// <summary>
    /// This and the two buttons below may be absent from a layout, so each use checks for null.
    /// </summary>
    [Bind] private Text? _txtUserName;
    [Bind] private Button? _btnThumbnail;
    [Bind] private Button? _btnSendAgain;

    private ChatMessageListItem.ChatMessageListItemData? _data;

    /// <summary>What stands behind the name of somebody of the player's guild who leads it. Empty for everybody else.</summary>
    public static string GetGuildGrade(long userId) => GetGradeString(DataManager.Guild.GetGuildUserGrade(userId));

    /// <summary>
    /// Only these two ranks have a title. The empty string for others tells callers to leave out
    /// the brackets.
    /// </summary>
    public static string GetGradeString(GuildUserGrade grade) => grade switch
    {
        GuildUserGrade.MANAGER => LocalText.GetString("Common_Guild_Master"),
        GuildUserGrade.COMMANDER => LocalText.GetString("Common_Guild_Commander"),
        _ => "",
    };

    public void UpdateView(ChatMessageListItem.ChatMessageListItemData data)
    {
        _data = data;
        _txtMessage.Value = data.Body;
        if (_txtUserName != null) _txtUserName.Value = GetName(data);
        if (_btnSendAgain != null) _btnSendAgain.GameObject.SetActive(data.SendAgain != null);
        // Insignia, when present, win over the plain thumbnail id.
        if (data.Insignia is { } marks) _thumbnail.UpdateView(marks);
        else _thumbnail.UpdateView(data.ThumbnailMetaId, 0);
    }

    protected override void OnStarted()
    {
        if (_btnThumbnail != null) _btnThumbnail.Clicked += OnClickUserThumbnail;
        if (_btnSendAgain != null) _btnSendAgain.Clicked += () => _data?.SendAgain?.Invoke();
    }

    private static string GetName(ChatMessageListItem.ChatMessageListItemData data)
    {
        // The guild name wins over the grade: "Name" with guild "Owls" gives "Name (Owls)", and
        // with neither just "Name".
        string more = data.GuildName.Length > 0 ? data.GuildName : data.Grade;
        return more.Length == 0 ? data.Name : $"{data.Name} ({more})";
    }

    private void OnClickUserThumbnail()
    {
        if (_data?.UserId is { } id) DataManager.User.OnOtherUserInfoPopup(id, null);
    }
}
