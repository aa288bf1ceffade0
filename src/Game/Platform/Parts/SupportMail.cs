using System.Runtime.InteropServices;
using Game.Platform.Bridge;
using Game.Services.Texts;

namespace Game.Platform.Parts;

/// <summary>A letter to the customer support.</summary>
internal sealed class SupportMail(PlatformService platform, CrashReports player) : PlatformPart(platform)
{
    /// <summary>Opens a letter in the player's mail program, with what the support needs to know at its end.</summary>
    public void SendEMail()
    {
        string providers = string.Join(',', Platform.ConnectedSnsProvider().Select(static provider => provider.GetTypeString()));
        string body = $"\n\n\n\n\n------------------------------\nアカウント名：{player.Nickname}"
            + $"\n発生日時：\n問い合わせ内容：\n[端末情報]\nアカウント連動情報：{providers}"
            + $"\n会員番号：{player.MemberId}"
            + $"\nアプリVer：{player.Version}"
            + $"\n端末情報：{RuntimeInformation.OSArchitecture}"
            + $"\n端末OS：{RuntimeInformation.OSDescription}"
            + $"\n{LocalText.GetSystemString("Platform_Mail_Notice")}\n";
        Host.OpenUrl($"mailto:{ZorlaPlusSettings.Hosts.SupportMail}?subject={Uri.EscapeDataString("空欄")}&body={Uri.EscapeDataString(body)}");
    }
}
