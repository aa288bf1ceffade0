namespace Game.Features.Guilds;

/// <content>The daily puzzle at the table by the fire.</content>
public sealed partial class GuildContent
{
    public static void OnAttendance() => ToastManager.ShowOpensSoon();
}
