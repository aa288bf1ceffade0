namespace Game.Features.Guilds;

/// <content>The daily puzzle at the table by the fire.</content>
public sealed partial class GuildContent
{
    public void OnAttendance()
    {
        var puzzle = OfScene<GuildAttendanceContent>();
        puzzle.Page = _view;
        puzzle.OnStartContent();
    }
}
