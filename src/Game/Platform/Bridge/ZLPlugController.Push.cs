/*
 * Reads and changes the permission for push messages, sets and cancels alarms, and handles the
 * push group. Switches and alarms are plain calls without a handler, and questions return a bool
 * at once through Ask. The push group operations register an id for their later answer and share
 * the slot OnPushGroup.
 */
namespace Game.Platform.Bridge;

/// <content>Push messages, and the alarms that the platform keeps on the device.</content>
public sealed partial class ZLPlugController
{
    public bool IsPushAllow()
    {
        ZLUtils.Log("ZL::IsPushAllow");
        // Answers for push messages in general; local ones have a switch of their own in
        // IsLocalPushAllow.
        return Ask<bool>("isPushAllow");
    }

    public void SetPushAllow(bool allow)
    {
        ZLUtils.Log($"ZL::SetPushAllow - allow:{allow}");
        Tell("setPushAllow", allow);
    }

    /// <exception cref="NotImplementedException">Always: a device cannot send messages to others.</exception>
    public void PushPublish(List<string> memberIds, string message, ZLEventHandler handler)
    {
        ZLUtils.Log($"ZL::PushSetAllow - memberIds:{memberIds}, message:{message}");
        // The handler is not registered before the throw, so it gets neither a success nor a
        // failure.
        throw new NotImplementedException("Only a server publishes push messages.");
    }

    public bool IsLocalPushAllow()
    {
        ZLUtils.Log("ZL::IsLocalPushAllow");
        return Ask<bool>("isLocalPushAllow");
    }

    public void SetLocalPushAllow(bool allow)
    {
        ZLUtils.Log($"ZL::SetLocalPushAllow - allow:{allow}");
        Tell("setLocalPushAllow", allow);
    }

    /// <param name="alarmId">A later alarm of the same id takes the place of this one.</param>
    /// <param name="intervalTime">Milliseconds from now.</param>
    /// <param name="jsonMessage">What it says.</param>
    public void RegisterAlarm(int alarmId, long intervalTime, string jsonMessage)
    {
        ZLUtils.Log("ZL::RegisterAlarm");
        // The interval is a span and not a point in time: 60000 means one minute from now.
        Tell("registerAlarm", alarmId, intervalTime, jsonMessage);
    }

    public void CancelAlarm(int alarmId)
    {
        ZLUtils.Log("ZL::CancelAlarm");
        // Takes the alarmId that was given to RegisterAlarm.
        Tell("cancelAlarm", alarmId);
    }

    public void CancelAllAlarm()
    {
        ZLUtils.Log("ZL::CancelAllAlarm");
        Tell("cancelAllAlarm");
    }

    public bool CheckScheduleExactAlarms()
    {
        ZLUtils.Log("ZL::CheckScheduleExactAlarms");
        return Ask<bool>("checkScheduleExactAlarms");
    }

    public void RequestScheduleExactAlarm()
    {
        ZLUtils.Log("ZL::RequestScheduleExactAlarm");
        // No id goes along, so a caller reads the resulting state with CheckScheduleExactAlarms.
        Tell("requestScheduleExactAlarm");
    }

    public void SetPushGroup(string pushgroup, string locale, ZLEventHandler handler)
    {
        ZLUtils.Log($"ZL::SetPushGroup pushgroup : {pushgroup}locale : {locale}");
        OnPushGroup = handler;
        // The platform wants the locale before the group, the reverse of this method's parameters:
        // SetPushGroup("a", "en", handler) sends the id, "en", "a".
        Tell("setPushGroup", RegisterCallback(handler), locale, pushgroup);
    }

    public void GetPushGroup(ZLEventHandler handler)
    {
        ZLUtils.Log("ZL::GetPushGroup");
        // Takes the slot over from SetPushGroup, but an earlier handler still waits under its own
        // id. Dispatch does not read this slot, so answers have to name the id.
        OnPushGroup = handler;
        Tell("getPushGroup", RegisterCallback(handler));
    }
}
