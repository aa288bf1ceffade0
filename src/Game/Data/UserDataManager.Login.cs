using System.Globalization;
using Game.Services;

namespace Game.Data;

/// <content>The player's daily visit.</content>
public sealed partial class UserDataManager
{
    /// <summary>Whether the player has arrived in the game, so that visits count.</summary>
    public bool LoginCheck { get; set; }

    /// <summary>Reports the visit when the last report is a day old, or from a day that is yet to come: then the date was wrong.</summary>
    public void CheckLoginEvent(Action? done)
    {
        if (!LoginCheck) return;
        long now = Util.GetCurrentTimeStampMilliseconds();
        if (long.TryParse(Device.SendLoginDate, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out long last)
            && now - last is >= 0 and < TimeSpan.MillisecondsPerDay)
        {
            done?.Invoke();
            return;
        }

        Network.Member.AccessTouchAsync(answer =>
        {
            Device.AppEventLogin(answer.FirstCAccessDayCount);
            Device.SendLoginDate = now.ToString(CultureInfo.InvariantCulture);
            done?.Invoke();
        });
    }
}
