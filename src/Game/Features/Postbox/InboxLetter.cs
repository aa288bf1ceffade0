using System.Text.Json;
using Game.Services;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Rows;
using Game.Ui.Rows.Rewards;
using QvApiModels.Postbox.Private;

namespace Game.Features.Postbox;

/// <summary>A letter, as it is shown.</summary>
public sealed class InboxLetter : ListItem.ListItemData
{
    public InboxLetter(PostboxItem mail, int index)
    {
        Index = index;
        (PostId, IsRead, IsReceived) = (mail.PostId, mail.AlreadyRead, mail.AlreadyReceived);
        (Title, Message, Sender) = ParseMessage(mail);
        Rewards = UIUtils.GetRewardList(mail.Rewards);
        TimeLeft = GetStringExpiresAt(mail.ExpiresAt - Util.ToUtcDateTimeMilliseconds(Util.GetCurrentTimeStampMilliseconds()));
    }

    public long PostId { get; }

    public bool IsRead { get; }

    public bool IsReceived { get; }

    public string Title { get; }

    public string Message { get; }

    public string Sender { get; }

    public List<RewardListItem.RewardListItemData> Rewards { get; }

    public string TimeLeft { get; }

    public bool CanReceive => Rewards.Count > 0 && !IsReceived;

    /// <summary>Nothing is left to be done with it.</summary>
    public bool IsFinished => Rewards.Count > 0 ? IsReceived : IsRead;

    /// <summary>Most letters only name their words, so that they are read in the player's language. Whatever is not that is a plain text.</summary>
    public static (string Title, string Message, string Sender) ParseMessage(PostboxItem mail)
    {
        string text = mail.Message ?? "";
        if (!text.TrimStart().StartsWith('{')) return ("", text, mail.Sender ?? "");
        try
        {
            using var body = JsonDocument.Parse(text);
            int templateId = body.RootElement.TryGetProperty("templateId", out var id) ? id.GetInt32() : 0;
            string message = body.RootElement.TryGetProperty("message", out var words) ? words.GetString() ?? "" : "";
            if (templateId == 0) return ("", message, "");
            return GameService.Instance.MetaTableManager.MailRepository.Get(templateId) is { } template
                ? (LocalText.GetString(template.StrTitle), LocalText.GetString(template.StrBody), LocalText.GetString(template.StrSender))
                : ("", message, mail.Sender ?? "");
        }
        catch (Exception fault) when (fault is JsonException or InvalidOperationException or FormatException)
        {
            return ("", text, mail.Sender ?? "");
        }
    }

    /// <summary>In whole days, and on the last day in hours.</summary>
    public static string GetStringExpiresAt(TimeSpan left) => left.TotalHours > 24
        ? LocalText.GetStringFormat("Inbox_Mail_Expiration_Date", (int)left.TotalDays)
        : LocalText.GetStringFormat("Inbox_Mail_Expiration_Hour", Math.Max((int)left.TotalHours, 1));
}
