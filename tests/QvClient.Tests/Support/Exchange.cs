/*
 * Reads one HTTP request from a stream and writes raw answers back to it. FakeServer calls Read
 * for each request and passes the result to its answer function, which picks a reply, a broken one
 * or an upgrade to a WebSocket. After an upgrade the socket owns the further traffic on the
 * stream.
 */
using System.Globalization;
using System.Net.WebSockets;
using System.Security.Cryptography;
using System.Text;

namespace QvSdk.Tests.Support;

/// <summary>A request as it came over the wire, and the means to answer it well or badly.</summary>
internal sealed record Exchange(Stream Stream, string Verb, string Target, Dictionary<string, string> Headers, string Body)
{
    public static async Task<Exchange> Read(Stream stream)
    {
        var head = new StringBuilder();
        byte[] one = new byte[1];
        // Reading single bytes stops exactly behind the empty line, so nothing of the body is
        // swallowed. A closed connection ends the loop with an exception.
        while (head is not [.., '\r', '\n', '\r', '\n'])
        {
            await stream.ReadExactlyAsync(one);
            head.Append((char)one[0]);
        }

        string[] lines = head.ToString().Split("\r\n", StringSplitOptions.RemoveEmptyEntries);
        // The limit of two parts keeps values that contain ": " whole.
        var headers = lines.Skip(1).Select(line => line.Split(": ", 2)).ToDictionary(pair => pair[0], pair => pair[1], StringComparer.OrdinalIgnoreCase);
        // Without a Content-Length the body is taken as empty.
        byte[] body = new byte[int.Parse(headers.GetValueOrDefault("Content-Length", "0"), CultureInfo.InvariantCulture)];
        if (body.Length > 0)
        {
            await stream.ReadExactlyAsync(body);
        }

        string[] start = lines[0].Split(' ');
        return new Exchange(stream, start[0], start[1], headers, Encoding.UTF8.GetString(body));
    }

    /// <summary>
    /// The length counts bytes, not characters. Extra headers must each end with their own line
    /// break, as the empty line follows directly.
    /// </summary>
    public Task Reply(int status, string body, string headers = "") =>
        Write($"HTTP/1.1 {status} Status\r\nContent-Length: {Encoding.UTF8.GetByteCount(body)}\r\n{headers}\r\n{body}");

    public async Task Write(string text) => await Stream.WriteAsync(Encoding.UTF8.GetBytes(text));

    /// <summary>
    /// The last words may be half an answer, to break off in the middle.
    /// </summary>
    public async Task HangUp(string lastWords = "")
    {
        await Write(lastWords);
        Stream.Close();
    }

    public async Task<WebSocket> AcceptWebSocket()
    {
        // The WebSocket protocol demands this proof: the client's key plus a fixed text, hashed
        // with SHA-1 and sent as Base64.
        byte[] proof = SHA1.HashData(Encoding.ASCII.GetBytes(Headers["Sec-WebSocket-Key"] + "258EAFA5-E914-47DA-95CA-C5AB0DC85B11"));
        await Write($"HTTP/1.1 101 Switching\r\nConnection: Upgrade\r\nUpgrade: websocket\r\nSec-WebSocket-Accept: {Convert.ToBase64String(proof)}\r\n\r\n");
        return WebSocket.CreateFromStream(Stream, new WebSocketCreationOptions { IsServer = true });
    }
}
