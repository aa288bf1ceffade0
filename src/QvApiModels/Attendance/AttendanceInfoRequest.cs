namespace QvApiModels.Attendance;

/// <summary>Empty. The attendance is read without a body.</summary>
public sealed class AttendanceInfoRequest;
