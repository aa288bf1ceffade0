namespace QvApiModels.Attendance;

public sealed class AttendanceInfoRequest;
